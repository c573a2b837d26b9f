namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Color : ConfiguredAnyActionParam<Color>;

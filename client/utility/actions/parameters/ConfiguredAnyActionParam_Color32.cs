namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Color32 : ConfiguredAnyActionParam<Color32>;

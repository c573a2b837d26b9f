namespace Trailvex.Client;

public class ConfiguredAnyActionParam_String : ConfiguredAnyActionParam<string>;

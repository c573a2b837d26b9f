namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Short : ConfiguredAnyActionNumberParam<short>;

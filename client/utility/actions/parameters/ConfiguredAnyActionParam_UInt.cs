namespace Trailvex.Client;

public class ConfiguredAnyActionParam_UInt : ConfiguredAnyActionNumberParam<uint>;

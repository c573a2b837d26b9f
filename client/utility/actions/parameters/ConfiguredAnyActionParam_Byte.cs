namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Byte : ConfiguredAnyActionNumberParam<byte>;

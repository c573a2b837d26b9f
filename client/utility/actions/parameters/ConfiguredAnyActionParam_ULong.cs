namespace Trailvex.Client;

public class ConfiguredAnyActionParam_ULong : ConfiguredAnyActionNumberParam<ulong>;

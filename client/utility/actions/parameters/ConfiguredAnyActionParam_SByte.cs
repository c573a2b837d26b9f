namespace Trailvex.Client;

public class ConfiguredAnyActionParam_SByte : ConfiguredAnyActionNumberParam<sbyte>;

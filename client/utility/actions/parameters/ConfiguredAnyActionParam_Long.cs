namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Long : ConfiguredAnyActionNumberParam<long>;

namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Int : ConfiguredAnyActionParam<int>;

namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Float : ConfiguredAnyActionParam<float>;

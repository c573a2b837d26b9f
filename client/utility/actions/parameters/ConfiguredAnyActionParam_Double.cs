namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Double : ConfiguredAnyActionParam<double>;

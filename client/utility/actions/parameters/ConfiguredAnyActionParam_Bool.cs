namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Bool : ConfiguredAnyActionParam<bool>;

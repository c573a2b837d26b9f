namespace Trailvex.Client;

public class ConfiguredAnyActionParam_UShort : ConfiguredAnyActionNumberParam<ushort>;

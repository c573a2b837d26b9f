/*
 * Stores a ushort as text: "65535" is read, "65536" gives 0.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_UShort : ConfiguredAnyActionNumberParam<ushort>;

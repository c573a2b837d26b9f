/*
 * Stores a byte as text: "255" is read, "256" gives 0.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Byte : ConfiguredAnyActionNumberParam<byte>;

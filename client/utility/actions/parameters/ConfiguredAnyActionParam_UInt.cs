/*
 * Stores a uint as text; a negative number gives 0.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_UInt : ConfiguredAnyActionNumberParam<uint>;

/*
 * Stores a ulong as text, which covers its full range exactly.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_ULong : ConfiguredAnyActionNumberParam<ulong>;

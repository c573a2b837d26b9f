/*
 * Stores a float directly, not as text; 0 until set.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Float : ConfiguredAnyActionParam<float>;

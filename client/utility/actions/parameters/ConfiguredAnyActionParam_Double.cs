/*
 * Stores a double directly, not as text; 0 until set.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Double : ConfiguredAnyActionParam<double>;

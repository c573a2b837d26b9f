/*
 * Stores a long as text, parsed anew at each read.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Long : ConfiguredAnyActionNumberParam<long>;

/*
 * Stores an sbyte as text: "-128" is read, "128" gives 0.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_SByte : ConfiguredAnyActionNumberParam<sbyte>;

/*
 * Stores an int directly, unlike the other integer forms, which use text.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Int : ConfiguredAnyActionParam<int>;

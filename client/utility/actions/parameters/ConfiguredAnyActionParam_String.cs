/*
 * Stores a string directly; null, not empty, until one is set.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_String : ConfiguredAnyActionParam<string>;

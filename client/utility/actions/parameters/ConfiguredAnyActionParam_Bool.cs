/*
 * Stores a bool directly; false until one is set.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Bool : ConfiguredAnyActionParam<bool>;

/*
 * Stores a short as text: "32767" is read, "32768" gives 0.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Short : ConfiguredAnyActionNumberParam<short>;

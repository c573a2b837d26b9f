/*
 * Stores a Color32 directly; its four bytes are 0 until set.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Color32 : ConfiguredAnyActionParam<Color32>;

/*
 * Stores a Color directly, so reading it involves no parsing.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Color : ConfiguredAnyActionParam<Color>;

/*
 * Stores a Vector2Int directly, so reading it involves no parsing.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Vector2Int : ConfiguredAnyActionParam<Vector2Int>;

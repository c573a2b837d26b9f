/*
 * Stores a Vector3Int directly, so reading it involves no parsing.
 */
namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Vector3Int : ConfiguredAnyActionParam<Vector3Int>;

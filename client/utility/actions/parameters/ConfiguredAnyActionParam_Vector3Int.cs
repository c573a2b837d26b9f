namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Vector3Int : ConfiguredAnyActionParam<Vector3Int>;

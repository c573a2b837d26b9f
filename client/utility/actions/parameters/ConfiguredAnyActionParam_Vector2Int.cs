namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Vector2Int : ConfiguredAnyActionParam<Vector2Int>;

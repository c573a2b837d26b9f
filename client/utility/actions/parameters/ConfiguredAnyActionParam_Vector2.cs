using System.Numerics;

namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Vector2 : ConfiguredAnyActionParam<Vector2>;

using System.Numerics;

namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Vector3 : ConfiguredAnyActionParam<Vector3>;

using System.Numerics;

namespace Trailvex.Client;

public class ConfiguredAnyActionParam_Quaternion : ConfiguredAnyActionParam<Quaternion>;

/*
 * Stores a Vector3 directly; (0, 0, 0) until one is set.
 */
using System.Numerics;

namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Vector3 : ConfiguredAnyActionParam<Vector3>;

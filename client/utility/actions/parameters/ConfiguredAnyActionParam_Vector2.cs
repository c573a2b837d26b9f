/*
 * Stores a Vector2 directly; (0, 0) until one is set.
 */
using System.Numerics;

namespace Trailvex.Client.Utility;

public class ConfiguredAnyActionParam_Vector2 : ConfiguredAnyActionParam<Vector2>;

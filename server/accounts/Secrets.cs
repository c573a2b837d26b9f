using System.Buffers.Text;
using System.Security.Cryptography;
using System.Text;

namespace Trailvex.Server;

/// <summary>Generates tickets, tokens and ids. The database stores only hashes of credentials.</summary>
internal static class Secrets
{
    public static string NewToken() => Base64Url.EncodeToString(RandomNumberGenerator.GetBytes(32));

    public static string NewPlayerId() => RandomNumberGenerator.GetHexString(16);

    public static string Hash(string secret) => Convert.ToHexString(SHA256.HashData(Encoding.UTF8.GetBytes(secret)));
}

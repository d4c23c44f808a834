using System.Security.Cryptography;
using System.Text;

namespace Velmora;

/// <summary>Shows that a result was reported by the game. It keeps out the curious, not the determined.</summary>
public static class ResultDigest
{
    private const string SALT = "nobody-saw-a";

    public static string Of(string p_battleId, E_BattleResult p_result) =>
        Convert.ToHexStringLower(MD5.HashData(Encoding.UTF8.GetBytes($"{p_battleId}{p_result}{SALT}")));
}

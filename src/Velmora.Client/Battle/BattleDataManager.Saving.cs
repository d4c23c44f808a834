using System.Globalization;
using System.Text;

namespace Velmora.Managers;

/// <summary>The fight is kept on this machine, again and again, so that it can go on after whatever happens.</summary>
public sealed partial class BattleDataManager
{
    private const string SAVE_FILE_NAME = "battle_status.json";

    /// <summary>By no zone, as everything here: summer time can end during a fight.</summary>
    public DateTime BattleStartDate { get; private set; }

    public DateTime LastAutoSaveDate { get; private set; }

    // By the machine's clock, which may have been changed meanwhile.
    public double SecondsSinceStart => (Now - BattleStartDate).TotalSeconds;
    public double SecondsSinceSave => (Now - LastAutoSaveDate).TotalSeconds;

    private static string File => Path.Combine(Game.Device.DataFolder, SAVE_FILE_NAME);

    private static DateTime Now => Game.Device.Clock.GetUtcNow().UtcDateTime;

    public void AutoSave()
    {
        LastAutoSaveDate = Now;

        // If it can't be written, the fight goes on without.
        SafeFile.Write(File, Encoding.UTF8.GetBytes(ToStatus().SerializeToJson()));
    }

    public void BattleHasFinished(E_BattleResult p_result)
    {
        (BattleFinished, LastBattleResult) = (true, p_result);
        AutoSave();
    }

    /// <summary>The server has the last word: for whoever was away for too long it is no victory, however well he has fought.</summary>
    public void TakeVerdict(bool p_hasWon)
    {
        if (!p_hasWon && LastBattleResult is E_BattleResult.win)
        {
            BattleHasFinished(E_BattleResult.lose);
        }
    }

    private static BattleStatus? ReadKept() =>
        SafeFile.Read(File) is { } text && BattleStatus.Read(text) is { CanGoOn: true } status ? status : null;

    private static string ToText(DateTime p_date) => p_date.ToString(CultureInfo.InvariantCulture);

    private static DateTime ToDate(string p_text) =>
        DateTime.TryParse(p_text, CultureInfo.InvariantCulture, out var date) ? date : Now;

    private BattleStatus ToStatus()
    {
        var opponent = SharedData.pvpInfo.OpponentInfo;
        return new BattleStatus
        {
            player_team = team,
            player_boosters = boosters,
            opponent_team = opponentTeam,
            opponent_boosters = opponentBoosters,
            result = BattleFinished ? $"{LastBattleResult}" : "",
            pvp_battles = PvpBattles,
            battle_has_finished = BattleFinished,
            battle_duration = battleDuration,
            battle_id = battleId,
            opponent_username = opponent.username,
            opponent_clan = opponent.clan,
            opponent_avatar = opponent.avatar,
            opponent_background = opponent.background,
            opponent_avatar_frame = opponent.avatar_frame,
            current_league = $"{SharedData.pvpInfo.League}",
            save_date = ToText(LastAutoSaveDate),
            initial_save_date = ToText(BattleStartDate),
            battle_area = battleArea,
            battle_stage = battleStage,
            ai_level = aiLevel,
            boostersLeftToUseForOpponentsAI = boostersLeftToUseForOpponentsAI,
            battle_type = battleType,
        };
    }

    private void SetLoadedBattle(BattleStatus p_status)
    {
        (team, boosters) = (p_status.player_team, p_status.player_boosters);
        (opponentTeam, opponentBoosters) = (p_status.opponent_team, p_status.opponent_boosters);
        (battleId, battleDuration, battleType) = (p_status.battle_id, p_status.battle_duration, p_status.battle_type);
        (battleArea, battleStage, aiLevel) = (p_status.battle_area, p_status.battle_stage, p_status.ai_level);
        boostersLeftToUseForOpponentsAI = p_status.boostersLeftToUseForOpponentsAI;
        PvpBattles = p_status.pvp_battles;
        // If it has ended and the server still waits for the result, it ends once more.
        (BattleFinished, LastBattleResult) = (false, WireWords.Read<E_BattleResult>(p_status.result));
        (LastAutoSaveDate, BattleStartDate) = (ToDate(p_status.save_date), ToDate(p_status.initial_save_date));
        if (IsDuel)
        {
            SharedData.pvpInfo.pvpOverviewResponse.league = WireWords.Read<E_LeagueType>(p_status.current_league);
            SharedData.pvpInfo.OpponentInfo = new API_PVPOpponentResponse
            {
                username = p_status.opponent_username,
                clan = p_status.opponent_clan,
                avatar = p_status.opponent_avatar,
                background = p_status.opponent_background,
                avatar_frame = p_status.opponent_avatar_frame,
            };
        }
    }
}

using Velmora.API;
using Velmora.Data;
using Velmora.Managers;
using Velmora.Server.Players;
using Velmora.Ui;
using static Velmora.E_EmpireBuildingType;
using static Velmora.Tests.OnlineGame;

namespace Velmora.Tests;

/// <summary>What the game counts by itself between two messages of the server.</summary>
public sealed class Countings : IDisposable
{
    private readonly OnlineGame _game = new();

    [Fact]
    public void TheArmouryKnowsWhatHasCome()
    {
        _game.Driver.SetPlayer(["weapon_storage=1", "wins=25", "casino=1", "casino_chips=9000"]);
        GameManager.API.PvpBoxCollect();
        Compare();
        GameManager.API.CasinoShopItems();
        _game.Driver.Wait(0.2);
        GameManager.API.CasinoShopBuy($"{SharedData.casinoData.shopWeaponData!.weaponType}"["weapon_".Length..]);
        Compare();

        void Compare()
        {
            _game.Driver.Wait(0.2);
            var known = Held();
            GameManager.API.GetUserBuildingsData();
            _game.Driver.Wait(0.2);
            Assert.Equal(Held(), known);
        }

        (int Kinds, int Spare, int Power) Held() =>
            The(weapon_storage) is var armoury ? (armoury.collectedValue, armoury.duplicateValue, armoury.collectionPower) : default;
    }

    [Fact]
    public void WhatTheWheelBringsIsThere()
    {
        _game.Driver.SetPlayer(["casino=1", "casino_chips=20000"]);
        GameManager.API.CasinoPrepare();
        for (var spin = 0; spin < 60; spin++)
        {
            GameManager.API.CasinoWheelOfFortune(E_CasinoGamesCurrency.casino_chips);
            _game.Driver.Wait(0.1);
        }

        var resources = SharedData.resourcesData;
        var purse = _game.Server.Read(SharedData.userId, player => player.Purse);
        Assert.Equal(
            (purse[Total.Cash], purse[Total.Gold], purse[Total.Steel], purse[Total.Concrete], purse[Total.ResearchPoints]),
            (resources.Cash, resources.Gold, resources.Steel, resources.Concrete, resources.ResearchPoints));
    }

    /// <summary>The game thinks that there is a bed.</summary>
    [Fact]
    public void WhoFindsNoBedIsToldSo()
    {
        _game.Server.SetPlayer(SharedData.userId, ["boss_mansion=1", "boss_lou=1", "more_boss_lou=999"]);
        GameManager.API.BossRecruit(E_BossRecruitType.daily, E_CurrencyType.free, 1);
        _game.Driver.Until("No room left");
    }

    [Fact]
    public void ABatchNeverGoesBack()
    {
        _game.Driver.SetPlayer(["workshop=2", "research=grenade", "cash=5000", "item_metal_fragments=9", "item_tape=9"]);
        ScreensManager.Instance.ShowScreen(E_ScreenName.Workshop);
        _game.Driver.Until("Grenade");
        var grenade = SharedData.workshopData.recipes.First(recipe => recipe.name == "grenade");
        GameManager.API.BenchProduce(SharedData.workshopData, grenade);
        GameManager.API.BenchProduceMore(SharedData.workshopData, grenade);
        var before = 0.0;
        for (var minute = 1; minute < 20; minute++)
        {
            _game.Driver.Wait(60);
            var share = _game.Stage.Shown.OfType<ProgressBar>().Single().Share;
            Assert.True(share > before, $"After {minute} minutes it is back at {share:0.00}.");
            before = share;
        }
    }

    public void Dispose() => _game.Dispose();
}

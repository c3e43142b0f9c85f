/*
 * Puts a small class behind each service interface that the rules of a hand use. The classes share
 * the base's reference to one SimulatedPlayer and read it at the time of the call, so whoever runs
 * the simulation steers the answers by changing the record. Two answers lag behind it: the event
 * probabilities wait for SetupCardsProbabilities, and the shields property is brought up to date
 * when it is asked for. Tasks end without work, and sprites come back empty.
 */
#pragma once

#include "balance/IGlobalBalanceService.hpp"
#include "features/blackjack/IDeckLevelsService.hpp"
#include "features/handevents/CardEventProbabilitiesDataContainer.hpp"
#include "features/kingdom/IBiomeService.hpp"
#include "features/player/IPlayerService.hpp"
#include "features/progression/IKingdomAdvancementDataService.hpp"
#include "features/raids/IFakePlayersService.hpp"
#include "rewards/lucky/ILuckyService.hpp"
#include "rewards/wallet/IShieldsService.hpp"
#include "tools/odds/SimulatedTable.hpp"

// What the rules of a hand ask about the player, answered from one record. Calls that no rule makes do
// nothing.
namespace Tools {

// Holds a reference and no copy, so the record must outlive the services and stay at its address.
class SimulatedService : public engine::Object {
public:
    // Takes a pointer but needs a real record: null would be dereferenced here.
    explicit SimulatedService(SimulatedPlayer* player) : _player(*player) {}

protected:
    SimulatedPlayer& _player;
};

class SimulatedLuck final : public SimulatedService, public Rewards::ILuckyService {
public:
    using SimulatedService::SimulatedService;
    // The co_return makes the empty body a coroutine, which is how the do-nothing methods give
    // back a Task.
    engine::Task<> HandleLucky(std::string, Rewards::LuckyTransactionType, int, std::string) override {
        co_return;
    }
    engine::Task<> HandleInAppLucky(std::string, std::string) override { co_return; }
    const std::vector<Features::HandEvents::CardEventProbabilitiesData>&
    CardsEventsProbabilities() const override {
        return _probabilities;
    }
    // Picks the probabilities by the luck of this moment and stores them. Call it before the list
    // is read and again when a change of HasLucky should show in it.
    void SetupCardsProbabilities() override {
        using Features::HandEvents::CardEventProbabilitiesDataContainer;
        _probabilities =
            Balance::TableOf<CardEventProbabilitiesDataContainer>(*_balance).Get(_player.HasLucky);
    }
    engine::Task<> IncreaseLuckyFromBag() override { co_return; }
    bool HasLucky() const override { return _player.HasLucky; }
    bool CanSubtractLucky() const override { return true; }
    void SetCanSubtractLucky(bool) override {}
    // Agrees with HasLucky, so a caller may test either one.
    std::int64_t GetCountLucky() const override { return _player.HasLucky ? 1 : 0; }

private:
    // Used by SetupCardsProbabilities alone, so the other answers don't depend on the balance.
    engine::Inject<Balance::IGlobalBalanceService> _balance;
    std::vector<Features::HandEvents::CardEventProbabilitiesData> _probabilities;
};

// Shields are a property in the interface but a plain number in the record, so this class keeps a
// property and copies the number into it.
class SimulatedShields final : public SimulatedService, public Rewards::IShieldsService {
public:
    using SimulatedService::SimulatedService;
    // With 3 in the record and 0 in the property, the call sets 3 first; a second call finds them
    // equal and sets nothing. A value that a caller writes into the property is replaced at the
    // next call, as the record decides.
    Foundation::NotifiedProperty<std::int64_t>& Shields() override {
        if (_shields.Value() != _player.Shields)
            _shields.SetValue(_player.Shields);
        return _shields;
    }
    int MaxShield() const override { return _player.MaxShields; }
    // Shields change only through the record: adding 1 here leaves both the number and the
    // property alone.
    engine::Task<> AddShields(std::int64_t, Foundation::MetaData) override { co_return; }
    engine::Task<> UpdateCurrentCountShields() override { co_return; }
    void Initialize() override {}
    engine::Task<> RemoveShields(std::int64_t, Foundation::MetaData) override { co_return; }

private:
    Foundation::NotifiedProperty<std::int64_t> _shields;
};

// All the multipliers are the same number, the player's Bet.
class SimulatedBet final : public SimulatedService, public Features::BlackJack::IDeckLevelsService {
public:
    using SimulatedService::SimulatedService;
    // The bet is a plain factor: at bet 10 a value of 250 becomes 2500, and at bet 1 it stays 250.
    std::int64_t GetMultipliedValue(std::int64_t val) const override { return val * _player.Bet; }
    std::int64_t GetMultiplier() const override { return _player.Bet; }
    bool IsDefaultMultiplier() const override { return _player.Bet == 1; }
    int GetFoldCardsMultiplier() const override { return _player.Bet; }
    engine::SpriteHandle GetNextDeckSprite(bool) const override { return {}; }
    engine::SpriteHandle GetNextDeckPopUpSprite(bool) const override { return {}; }
    engine::Color GetNextButtonColor(bool) const override { return {}; }
};

// Only the kingdom's number is real here; the biome has no configuration and no map.
class SimulatedKingdom final : public SimulatedService, public Features::Kingdom::IBiomeService {
public:
    using SimulatedService::SimulatedService;
    engine::Task<> Initialize() override { co_return; }
    engine::Task<> LoadCurrentBiomesGroup(engine::CancellationToken) override { co_return; }
    void InitializeBiomesMap() override {}
    bool OnLastBiome() const override { return false; }
    int GetCurrentKingdomLevel() override { return _player.Kingdom; }
    // False, as no biome has been set up; the kingdom moves on through the record instead.
    engine::Task<bool> SetupNewBiome() override { co_return false; }
    engine::Task<bool> SetupNewBiome(int, engine::CancellationToken) override { co_return false; }
    engine::Task<> InitializeMetaSave() override { co_return; }
    Foundation::IReadonlyProperty<std::shared_ptr<const Features::Kingdom::BiomeConfig>>&
    CurrentBiomeConfig() override {
        return _config;
    }
    // An empty pointer, so a caller has to test it before use.
    std::shared_ptr<const Features::Kingdom::BiomeConfig> NextBiomeConfig() const override { return {}; }
    Features::Kingdom::IBiomesMap& BiomesMap() override {
        // Throws because there is no map to refer to, so a rule that begins to need one shows up
        // at once.
        throw std::logic_error("A simulated kingdom has no map");
    }
    engine::Task<> CreateNewSaveForMeta() override { co_return; }

private:
    Foundation::NotifiedProperty<std::shared_ptr<const Features::Kingdom::BiomeConfig>> _config;
};

// One level serves for all types of card, whatever type or amount the caller names.
class SimulatedCards final : public SimulatedService,
                             public Features::Progression::IKingdomAdvancementDataService {
public:
    using Type = Features::Progression::KingdomAdvancementCardType;
    using Cards = std::vector<Features::Progression::SharedCard>;

    using SimulatedService::SimulatedService;
    // Returned by value, so an empty list can be made on the spot, unlike the one below.
    Cards KingdomAdvancementOrderedCards() const override { return {}; }
    const Cards& KingdomAdvancementCards(Type) const override { return _none; }
    int ClaimedLevel(Type) const override { return _player.Level; }
    int ReachedLevel(Type, std::int64_t) const override { return _player.Level; }
    bool IsFirstOpen() const override { return true; }
    void SetIsFirstOpen(bool) override {}
    engine::Task<> Initialize() override { co_return; }
    engine::Task<> CheckCardsToOpen(std::int64_t) override { co_return; }
    engine::Task<> ForceReset() override { co_return; }

private:
    // The empty list that KingdomAdvancementCards refers to; it must live as long as the service.
    const Cards _none;
};

// Offers one default victim for every question about a single enemy. What matters to the rules is
// the sum to steal, which comes from the record.
class SimulatedVictims final : public SimulatedService, public Features::Raids::IFakePlayersService {
public:
    using SimulatedService::SimulatedService;
    engine::Task<> Initialize() override { co_return; }
    const Features::Raids::FakePlayer& FakeEnemyForSteal() const override { return _victim; }
    // The sum is chosen beforehand by SimulatedTable::ChooseNextSteal, so repeated calls agree
    // until a robbery has been played.
    std::int64_t CountStealMoney() const override { return _player.NextSteal; }
    std::optional<Features::Raids::FakePlayer> GetRandomFakeEnemy() const override { return _victim; }
    // An empty list whatever number is asked for, so callers can't count on getting that many.
    std::vector<Features::Raids::FakePlayer> GetFakeEnemies(int) const override { return {}; }
    // The next sum is not drawn here, but in the table after a robbery.
    engine::Task<> SetupNextStealEnemy() override { co_return; }
    std::optional<Features::Raids::FakePlayer> GetFakePlayer(const std::string&) const override {
        return _victim;
    }
    engine::SpriteHandle GetFakeIcon(int) const override { return {}; }

private:
    const Features::Raids::FakePlayer _victim;
};

// The counters of attacks and robberies are read from the record, where SimulatedTable raises
// them.
class SimulatedHistory final : public SimulatedService, public Features::Player::IPlayerService {
public:
    using SimulatedService::SimulatedService;
    int AttacksCount() const override { return _player.Attacks; }
    int GatesRobberyCount() const override { return _player.Robberies; }
    const Features::Raids::FakePlayer& Data() const override { return _data; }
    engine::Task<> Initialize() override { co_return; }
    void ChangeNickName(const std::string&) override {}
    void ChangeIcon(int) override {}
    engine::Task<> Warmup(engine::CancellationToken) override { co_return; }
    // Left empty so that an attack isn't counted a second time.
    engine::Task<> IncrementAttacksCount() override { co_return; }
    engine::Task<> IncrementGatesRobberyCount() override { co_return; }
    engine::Task<> SaveProfileView() override { co_return; }

private:
    const Features::Raids::FakePlayer _data;
};

}

#pragma once

#include "engine/base/Event.hpp"
#include "engine/drawing/Sprite.hpp"
#include "engine/reflection/Describe.hpp"
#include "engine/tasks/Task.hpp"

#include <cstdint>
#include <functional>
#include <string>

namespace Features::Progression {

enum class QuestType : std::int32_t {
    Login,
    BlackJackCard,
    UpgradeBuilding,
    Attack,
    OpenDoor,
    KillDuck,
    UseSpinSlot,
    BonusSlot,
    CollectableCards,
    OpenChest,
    UsePlinkoToken,
    BattlerAttack,
    BattlerWin,
    BattlerClear,
    BuyInShop,
};
BOOST_DESCRIBE_ENUM(QuestType, Login, BlackJackCard, UpgradeBuilding, Attack, OpenDoor, KillDuck, UseSpinSlot,
                    BonusSlot, CollectableCards, OpenChest, UsePlinkoToken, BattlerAttack, BattlerWin,
                    BattlerClear, BuyInShop)

// Whoever runs quests hears of what the player does, whatever becomes of the others who listen.
class IQuestProgress {
public:
    virtual ~IQuestProgress() = default;
    virtual engine::Subscription Subscribe(std::function<void(QuestType, int)> listener) = 0;
};

// Features tell here what the player does, such as a hand that he has just paid; no listener stops them.
class IQuestService {
public:
    virtual ~IQuestService() = default;
    virtual std::string GetQuestDescription(QuestType questType, int goal) const = 0;
    virtual engine::SpriteHandle GetQuestIcon(QuestType questType) const = 0;
    virtual IQuestProgress& QuestUpdate() = 0;
    virtual void HandleProgressQuest(QuestType type, int progressIncrease) = 0;
    // Reads the icons.
    virtual engine::Task<> Warmup(engine::CancellationToken token) = 0;
};

}

#pragma once

#include "boot/GlobalState.hpp"
#include "engine/animation/Tween.hpp"
#include "engine/scopes/Scope.hpp"
#include "features/globalevents/kinds/ContentType.hpp"
#include "presentation/sounds/AudioClipName.hpp"
#include "presentation/sounds/SoundsGroupName.hpp"
#include "rewards/kinds/GameModeType.hpp"
#include "ui/panels/PanelName.hpp"

#include <optional>
#include <string>
#include <typeinfo>

namespace Rewards {
class Account;
class Wallet;
}

namespace Boot {

// What the table shows before a pair leads into the mode. Times in seconds.
struct GameModeAnnouncement {
    double ScreenDelay = 1.5; // until the clouds come
    double TitleDelay = 0.65;
    // On the base of "blackjack/animations/ModeTitle".
    const char* Title = nullptr;
    Presentation::SoundsGroupName SoundsGroup{};
    Presentation::AudioClipName TitleSound{};
    std::optional<Presentation::AudioClipName> CardsSound; // in BiomeAttackLoading
};

// All that others know of a game mode. Its feature hands it over with AddGameMode.
struct GameMode {
    enum class View { Default, Map, Unchanged };
    enum class Ready { BeforeItBegins, AfterItBegan, Whenever };

    // How the global flow names it; Foundation::AddOwnName<GlobalState> for a new one.
    GlobalState LoadState{};
    std::string SceneName;

    // The event whose button on the table leads here.
    std::optional<Features::GlobalEvents::ContentType> Event;
    // What the player spends there; none for the currency of the event that runs.
    const Rewards::Account& (*Currency)(const Rewards::Wallet& wallet) = nullptr;
    // Covers the way from that button in place of the clouds, and goes by itself.
    std::optional<Global::PanelName> Cover;

    // The game that a pair of cards wins, and how the table announces it.
    Rewards::GameModeType Game = Rewards::GameModeType::None;
    std::optional<GameModeAnnouncement> Announcement;
    // What that game pays at the lowest bet, by what was decided with the hand, so that it can be booked with
    // the hand's stake. None for a mode that pays by itself.
    std::int64_t (*Coins)(engine::Scope& table) = nullptr;

    // How it comes and goes.
    bool UnloadsOthers = false;
    View Camera = View::Default;
    Ready IsReady = Ready::AfterItBegan;
    bool HidesCover = true;
    std::optional<engine::Killing> TweensAtExit = engine::Killing::Complete;
    bool CleansUpAtExit = true; // the raids and the hunt are cleaned up when their scene is unloaded
    bool ResetsCameraAtExit = false;

    // The class of its machine; AddGameMode fills it in.
    const std::type_info* Machine = nullptr;
};

}

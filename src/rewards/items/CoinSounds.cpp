#include "rewards/items/CoinSounds.hpp"

namespace Rewards {

using Presentation::AudioClipName;

void CoinSounds::Play(std::int64_t coins) {
    constexpr std::int64_t many = 1000, rain = 10000;
    AudioClipName clip = AudioClipName::MainGamePlayResourceCollect;
    if (coins >= InThisKingdom(rain))
        clip = AudioClipName::MainGamePlayCoinRain;
    else if (coins >= InThisKingdom(many))
        clip = AudioClipName::MainGamePlayCollectCoins;
    _soundsService->PlayAudio(Presentation::SoundsGroupName::MainGameplay, clip,
                              Presentation::SoundType::Sound);
}

std::int64_t CoinSounds::InThisKingdom(std::int64_t coins) {
    _multiplierService->MultiplyGameRewards(coins);
    return coins;
}

}

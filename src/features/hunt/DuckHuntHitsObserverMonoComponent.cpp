#include "features/hunt/DuckHuntHitsObserverMonoComponent.hpp"

#include "engine/particles/ParticleSystem.hpp"

#include <algorithm>

namespace Features::Hunt {

void DuckHuntHitsObserverMonoComponent::Show(bool isHit) {
    _places.at(_hits.size())->Play(isHit ? _hitClip : _missClip);
    _hits.push_back(isHit);
    ShowNext();
}

void DuckHuntHitsObserverMonoComponent::ShowNext() {
    if (_nextClip && _hits.size() < _places.size())
        _places[_hits.size()]->Play(_nextClip);
}

void DuckHuntHitsObserverMonoComponent::PlayResultDuckAnimation() {
    for (std::size_t shot = 0; shot < _hits.size(); ++shot)
        _places[shot]->Play(_hits[shot] ? _hitLoopClip : _missLoopClip);
}

void DuckHuntHitsObserverMonoComponent::PlayBrokenLump() {
    const auto miss = std::ranges::find(_hits.rbegin(), _hits.rend(), false);
    if (miss == _hits.rend())
        return;
    const auto& place = _places[std::size_t(_hits.rend() - miss) - 1];
    if (auto* sparks = place->GetInChildren<engine::ParticleSystem>())
        sparks->Play();
}

}

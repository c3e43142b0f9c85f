#include "rewards/views/ChestSpritesConfig.hpp"

#include "engine/drawing/Sprites.hpp"

#include <ranges>

namespace Rewards {

using namespace engine;

Task<> ChestSpritesConfig::WarmUp(CancellationToken token) const {
    token.ThrowIfCancelled();
    const auto sprites = std::views::values(ChestSpriteContainers);
    Sprites::Prepare(std::vector(sprites.begin(), sprites.end()));
    return {};
}

}

/*
 * Shows by the alpha of each setting's image whether its stone has been claimed. Show sets all of
 * them at once from the list of figures, while EnableDiamond fills a single one with an animation.
 */
#include "features/excavation/mode/ExcavationStatueMonoComponent.hpp"

#include "engine/ui/Fades.hpp"

namespace Features::Excavation {

using namespace engine;

void ExcavationStatueMonoComponent::Show(const StageData& stage,
                                         const std::vector<ExcavationFigureData>& figures) {
    for (std::size_t index = 0; index < _diamonds.size(); ++index) {
        // A setting beyond the end of the list stays invisible: with 5 settings and 3 figures, the
        // last two get alpha 0.
        const bool isThere = index < figures.size() && figures[index].FigureData.IsClaimed;
        _diamonds[index]->SetAlpha(isThere ? 1 : 0);
        if (index < stage.Figures.size())
            _diamonds[index]->SetSprite(_config->Figures.at(stage.Figures[index]).Diamond);
    }
}

Task<> ExcavationStatueMonoComponent::EnableDiamond(int index, CancellationToken token) {
    Image& diamond = *_diamonds.at(std::size_t(index));
    diamond.SetAlpha(1);
    // All settings share one glow, so it moves to this one first.
    _glow->GetTransform().SetPosition(diamond.GetTransform().Position());
    FadeTo(*_glow, 0, 0.6).SetFrom(1);
    PunchScale(*_body, {0.02f, -0.03f, 0}, 0.35, 3); // it is glad
    // Only the two scalings are awaited, so the task ends after 0.3 seconds while the glow fades
    // until 0.6.
    co_await ScaleTo(diamond.GetTransform(), 1.2f, 0.15).Wait(token);
    co_await ScaleTo(diamond.GetTransform(), 1, 0.15).Wait(token);
}

void ExcavationStatueMonoComponent::Rise() {
    const float end = _body->LocalPosition().y;
    Tweens::KillOf(*_body, Killing::Complete);
    MoveLocalYTo(*_body, end, 0.45).SetFrom(end - 240).SetEase(Ease::OutBack);
}

}

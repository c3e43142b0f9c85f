#include "features/collections/panel/CollectableSetsMenuMonoComponent.hpp"

#include "features/collections/panel/RewardsText.hpp"

#include <fmt/format.h>

namespace Features::Collections {

using namespace engine;

void CollectableSetsMenuMonoComponent::OnCreated() {
    _fillBarHorizontal = Ui::FillBarHorizontal(_fillBar);
    _fillBarHorizontal.Initialize();
}

void CollectableSetsMenuMonoComponent::UpdateViews() {
    if (_sets.empty())
        CreateSets();
    for (int indexSet = 0; indexSet < int(_sets.size()); ++indexSet) {
        auto& view = *_sets[std::size_t(indexSet)];
        view.UpdateProgress(_collectableService->GetProgress(indexSet),
                            _runtimeData->Album.CompleteSetsRewards[indexSet]);
        view.ShowCountNewCards(_collectableService->CountNewCards(indexSet));
    }
    const CardsProgress book = _collectableService->GetBookProgress();
    _fillBarHorizontal.SetBarSizeFromNormalized(float(book.Opened) / float(book.All), 0);
    const bool isLastComplete = _runtimeData->Album.CompletedAllSetsReward;
    _progress->SetText(isLastComplete ? "Complete!" : fmt::format("{}/{}", book.Opened, book.All));
    _bookReward->SetText(RewardsText(_rewardSpawner->GetBookReward()));
    _bookTick->SetActive(isLastComplete);
}

void CollectableSetsMenuMonoComponent::CreateSets() {
    for (const CollectableSetConfigData& set : _runtimeData->Sets()) {
        auto& view = _setTemplate.Instantiate<CollectableSetViewMonoComponent>(*_setsRoot);
        view.Initialize(set);
        const int indexSet = int(_sets.size());
        _taps += view.Clicked().Subscribe([this, indexSet] { SetTapped.Raise(indexSet); });
        _sets.emplace_back(view);
    }
}

}

#include "tools/debug/tabs/AlbumTab.hpp"

namespace Tools {

using namespace engine;
using namespace Features::Collections;

std::vector<DebugSection> AlbumTab::Sections() {
    const auto run = Album();
    if (!run)
        return {};
    std::vector<DebugSection> sections{
        {.Title = "Album",
         .Actions = {{"Finish it", [this](const DebugValues&) { return TakeAll(std::nullopt); }}}}};
    auto& album = run->Container().Get<RuntimeData>();
    for (int set = 0; set < album.TotalSets(); ++set)
        sections.push_back(Set(album, set));
    return sections;
}

DebugSection AlbumTab::Set(RuntimeData& album, int set) {
    DebugSection section{.Title = std::to_string(set + 1) + ". " + album.Sets()[std::size_t(set)].Name};
    section.Actions.push_back({"All cards", [this, set](const DebugValues&) { return TakeAll(set); }});
    const std::vector<CollectableCardModel*> cards = album.CardsOf(set);
    for (std::size_t card = 0; card < cards.size(); ++card)
        section.Actions.push_back(
            {.Label = album.CardData(*cards[card]).Name,
             .Run = [this, set, card](const DebugValues&) { return Take(set, card); },
             .Panel = DebugPanelAfter::Stays,
             .IsOn =
                 [this, set, card] {
                     const auto run = Album();
                     return run && run->Container().Get<RuntimeData>().CardsOf(set)[card]->IsOpened;
                 }});
    return section;
}

Task<> AlbumTab::Take(int set, std::size_t card) {
    const auto run = Album();
    if (!run)
        return {};
    auto& album = run->Container().Get<RuntimeData>();
    run->Container().Get<CollectableService>().AddCard(*album.CardsOf(set)[card]);
    return Settle(album);
}

Task<> AlbumTab::TakeAll(std::optional<int> set) {
    const auto run = Album();
    if (!run)
        return {};
    auto& album = run->Container().Get<RuntimeData>();
    for (CollectableCardModel* card : set ? album.CardsOf(*set) : album.Cards())
        if (!card->IsOpened)
            run->Container().Get<CollectableService>().AddCard(*card);
    return Settle(album);
}

// What is complete now is celebrated at the table.
Task<> AlbumTab::Settle(RuntimeData& album) {
    album.UpdateCounters().Raise();
    const auto& rules = Album()->Container().Get<CollectableService>();
    if (rules.HasCompleteAnySet() || rules.HasCompleteBook()) {
        _panelService->HidePanelForce(Global::PanelName::DebugPanel);
        PlayWaitingScenarios(Album()->Container());
    }
    return album.Save();
}

}
